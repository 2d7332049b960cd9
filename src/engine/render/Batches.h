#pragma once

#include <cstdint>
#include <unordered_map>
#include <vector>

#include "engine/render/Gl.h"
#include "engine/render/Scenery.h"

namespace engine::render {

// Draws many shapes with few calls: one for all that share a mesh.
class Batches {
 public:
  void Clear() { _chosen.clear(); }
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
  struct Chosen {
    int Number;  // in _meshes
    const Mesh* Shape;
    const Instance* What;
  };

  int Store(const Mesh& mesh);
  static Record Write(const Instance& instance);

  std::unordered_map<const Mesh*, int> _numbers;
  std::vector<StoredMesh> _meshes;
  std::vector<Chosen> _chosen;
  std::vector<Record> _records;
  gl::Buffer _buffer;
};

}  // namespace engine::render
