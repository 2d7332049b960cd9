#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <stdlib.h>

#include <filesystem>
#include <fstream>
#include <iterator>
#include <string>
#include <utility>
#include <vector>

#include "engine/base/Log.h"
#include "engine/files/DataFolder.h"

namespace engine::files {

// A folder of its own for each test, and what was logged meanwhile.
struct FilesTest : testing::Test {
  static std::filesystem::path NewPlace() {
    std::string place = testing::TempDir() + "files-XXXXXX";
    return ::mkdtemp(place.data());
  }
  ~FilesTest() override {
    Folder.Finish();
    std::filesystem::remove_all(Place);
  }

  void Put(const std::string& file, const std::string& content) {
    std::ofstream(Place / file, std::ios::binary) << content;
  }
  std::string Content(const std::string& file) {
    std::ifstream stream(Place / file, std::ios::binary);
    return std::string(std::istreambuf_iterator(stream), {});
  }
  // Answers whether it worked.
  bool Write(FileName name, std::string content) {
    Folder.WriteSoon(name, std::move(content));
    Folder.Finish();
    DeliverQueuedLogLines();
    return Folder.CanSave();
  }
  // Lets writes of this file fail, as a full disk does. It works for root, too.
  void Block(const std::string& file) {
    std::filesystem::create_directory(Place / (file + ".new"));
    Put(file + ".new/something", "in it");
  }
  void Free(const std::string& file) { std::filesystem::remove_all(Place / (file + ".new")); }
  int CountFiles() { return static_cast<int>(std::distance(std::filesystem::directory_iterator(Place), {})); }

  const std::filesystem::path Place = NewPlace();
  DataFolder Folder{Place};
  std::vector<std::string> Logged;
  Subscription Listening = OnLog([this](const LogLine& line) { Logged.push_back(line.Text); });
};

}  // namespace engine::files
