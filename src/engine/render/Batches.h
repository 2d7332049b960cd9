#pragma once

#include <cstdint>
#include <unordered_map>
#include <vector>

#include "engine/render/Gl.h"
#include "engine/render/Scenery.h"

namespace engine::render {

// Draws many shapes with few calls: one for all that share a mesh, in the order in which the meshes were
// added.
class Batches {
 public:
  void Clear();
  void Add(const Instance& instance, const Mesh& shape);
  // Uses the shaders that are set at the moment.
  void Draw();

 private:
  struct StoredMesh {
    explicit StoredMesh(const Mesh& mesh);
    gl::VertexArray Layout;
    gl::Buffer Vertices;
    gl::Buffer Indices;
    int Count;
    std::vector<const Instance*> Copies;  // that are to be drawn
  };
  // The layout that the shaders read.
  struct Row {
    float X, Y, Z, Origin;
  };
  struct Record {
    Row Rows[3];
    std::uint8_t Tint[4];
    float OwnColors, IsSoft;
  };

  static Record Write(const Instance& instance);

  std::unordered_map<const Mesh*, StoredMesh> _meshes;
  std::vector<StoredMesh*> _chosen;  // those with copies
  std::vector<Record> _records;
  gl::Buffer _buffer;
};

}  // namespace engine::render
